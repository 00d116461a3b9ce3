import type { CustomizationDataFragment, CustomizationFieldInput } from 'core-api';
import { useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { useCustomizationDispatch } from 'core-stores';
import { spacing } from 'core-theme';
import { ABox, GlyphIcon, SegmentedControl } from 'core-ui';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  LayoutAnimationConfig,
  LinearTransition,
  SlideInLeft,
  SlideInRight,
  SlideOutLeft,
  SlideOutRight,
} from 'react-native-reanimated';

import { CustomizationOwnNameForm, type OwnNameFormHandle } from './CustomizationOwnNameForm';
import { CustomizationPlayerForm, type PlayerFormHandle } from './CustomizationPlayerForm';
import { readPlayerId } from './players';

export type CustomizationResult =
  | { type: 'success'; data: CustomizationFieldInput[] }
  /** The form shows what is wrong. */
  | { type: 'error'; data: null };

/** How the cart asks for the print. */
export interface CustomizationHandle {
  onSubmit: () => Promise<CustomizationResult | undefined>;
  /** Empties the form and its preview. */
  clear: () => void;
}

interface Props {
  customization: CustomizationDataFragment;
  stack: StackName;
  ref?: Ref<CustomizationHandle>;
}

const ERROR: CustomizationResult = { type: 'error', data: null };

const toResult = ({ number, name }: { number: string; name: string }): CustomizationResult => ({
  type: 'success',
  data: [
    { name: 'number', value: number },
    { name: 'name', value: name },
  ],
});

/** What is printed on a jersey: a player of the server's list, or a name and number of one's own. */
export function Customization({ customization: { fields, options }, stack, ref }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { reset } = useCustomizationDispatch(stack);
  const [option, setOption] = useState('player');
  const playerForm = useRef<PlayerFormHandle>(null);
  const ownNameForm = useRef<OwnNameFormHandle>(null);

  useImperativeHandle(ref, () => ({
    onSubmit: async () => {
      if (option === 'player') {
        const id = playerForm.current?.onSubmit();
        return id ? toResult(readPlayerId(id)) : ERROR;
      }
      let result = ERROR;
      await ownNameForm.current?.handleSubmit((values) => {
        result = toResult(values);
      })();
      return result;
    },
    clear: () => (playerForm.current ?? ownNameForm.current)?.clear(),
  }));

  const choose = (id: string) => {
    if (id !== option) reset();
    setOption(id);
  };

  return (
    <LayoutAnimationConfig skipEntering>
      <SegmentedControl
        options={[
          {
            id: 'player',
            index: 0,
            icon: <GlyphIcon name="person" size={16} />,
            title: t('screens.productDetail.customization.selectPlayer'),
          },
          {
            id: 'ownName',
            index: 1,
            icon: <GlyphIcon name="pencil" size={16} />,
            title: t('screens.productDetail.customization.ownName'),
          },
        ]}
        initialOption={option}
        onChange={choose}
        directory="row"
        fontSize="xs"
        width={width - 2 * spacing.s16}
      />
      {option === 'player' ? (
        <ABox key="player" entering={SlideInLeft} exiting={SlideOutLeft} layout={LinearTransition}>
          <CustomizationPlayerForm ref={playerForm} options={options} stack={stack} />
        </ABox>
      ) : (
        <ABox key="ownName" entering={SlideInRight} exiting={SlideOutRight} layout={LinearTransition}>
          <CustomizationOwnNameForm ref={ownNameForm} fields={fields ?? []} stack={stack} />
        </ABox>
      )}
    </LayoutAnimationConfig>
  );
}
