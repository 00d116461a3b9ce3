import type { CustomizationDataFragment } from 'core-api';
import { useLeaveWithKeyboard, useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { useCustomizationDispatch } from 'core-stores';
import { Box, Row, Text, TextInput } from 'core-ui';
import { type Ref, useImperativeHandle } from 'react';
import { type UseFormHandleSubmit, useController, useForm } from 'react-hook-form';

import { createPattern } from './createPattern';
import type { Print } from './players';

const MAX_NAME = 20;

export interface OwnNameFormHandle {
  handleSubmit: UseFormHandleSubmit<Print>;
  getPrint: () => Print;
  clear: () => void;
}

type Field = NonNullable<CustomizationDataFragment['fields']>[number];

interface Props {
  fields: Field[];
  stack: StackName;
  ref: Ref<OwnNameFormHandle>;
}

/** A name and number of one's own. They are printed on the picture as soon as their field is left. */
export function CustomizationOwnNameForm({ fields, stack, ref }: Props) {
  const { t } = useTranslation();
  const preview = useCustomizationDispatch(stack);
  const { control, getValues, handleSubmit, reset } = useForm<Print>({
    defaultValues: { number: '', name: '' },
    reValidateMode: 'onSubmit',
  });
  useLeaveWithKeyboard();

  const clear = () => {
    preview.reset();
    reset();
  };
  useImperativeHandle(ref, () => ({ handleSubmit, getPrint: getValues, clear }));

  const numberField = fields.find(({ id }) => id === 'number');
  const nameField = fields.find(({ id }) => id === 'name');
  const invalid = t('screen.productDetail.customization.error.ownName');
  const createRules = (field: Field | undefined, patternMessage = invalid) => ({
    required: field?.required ? invalid : undefined,
    pattern: createPattern(field?.validation, patternMessage),
  });

  const number = useController({
    name: 'number',
    control,
    rules: createRules(numberField, t('screen.productDetail.customization.error.number')),
  });
  const name = useController({
    name: 'name',
    control,
    rules: { ...createRules(nameField), maxLength: { value: MAX_NAME, message: invalid } },
  });

  const bind = ({ field, fieldState }: typeof number | typeof name) => ({
    ref: field.ref,
    value: field.value,
    onChangeText: field.onChange,
    onBlur: () => {
      field.onBlur();
      preview.set(field.name, field.value);
    },
    placeholder: '-',
    error: fieldState.error?.message,
  });

  return (
    <Row wide gap="s16">
      <Box flex={1}>
        <TextInput
          {...bind(number)}
          name="number"
          label={numberField?.name ?? undefined}
          keyboardType="number-pad"
          maxLength={2}
        />
      </Box>
      <Box flex={2}>
        <TextInput
          {...bind(name)}
          name="name"
          label={nameField?.name ?? undefined}
          accessoryRight={
            <Text fontSize="2xs" color="textBody" m={0} style={{ fontVariant: ['tabular-nums'] }}>
              {name.field.value.length} / {MAX_NAME}
            </Text>
          }
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="family-name"
          textContentType="familyName"
        />
      </Box>
    </Row>
  );
}
