import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import type { ReactNode } from 'react';
import { Controller, useForm } from 'react-hook-form';

import { BottomSheetTextInput } from '../../atoms/BottomSheet';
import { Box } from '../../atoms/Box';

interface Values {
  name: string;
}

interface Props {
  defaultValues?: Values;
  onSubmit: (name: string) => void;
  /** Draws the button, which submits. */
  children: (submit: () => void) => ReactNode;
}

const EMPTY = { name: '' };

/** A list's name, to be typed in a sheet. The button stands right below the field, in sight above the keyboard. */
export function WishlistCreateForm({ defaultValues = EMPTY, onSubmit, children }: Props) {
  const { t } = useTranslation();
  const { control, handleSubmit } = useForm<Values>({ defaultValues });
  const submit = handleSubmit(({ name }) => onSubmit(name));
  return (
    <>
      <Box px="s16" py="s16">
        <Controller
          control={control}
          name="name"
          render={({ field: { onChange, ref: _, ...field }, fieldState }) => (
            <BottomSheetTextInput
              {...field}
              onChangeText={onChange}
              label={t('screens.wishlistEditor.form.name')}
              error={fieldState.error?.message}
              returnKeyType="done"
              focusDelay={duration.d600}
              onSubmitEditing={submit}
            />
          )}
        />
      </Box>
      {children(() => void submit())}
    </>
  );
}
