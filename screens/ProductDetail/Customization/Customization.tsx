/*
 * Lets the customer choose between two forms, a listed player or an own name and number, and gives
 * the parent a handle to submit or clear whichever is showing. Both forms' answers are turned into
 * the same list of inputs, so the caller needn't know which was used. Only the chosen form is
 * rendered, and changing it resets the customization kept for this stack.
 */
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
import { type Print, readPlayerId } from './players';

/**
 * Checking the type is enough to know whether there is data.
 */
export type CustomizationResult =
  | { type: 'success'; data: CustomizationFieldInput[] }
  /** The form shows what is wrong. */
  | { type: 'error'; data: null };

/** How the cart asks for the print. */
export interface CustomizationHandle {
  onSubmit: () => Promise<CustomizationResult | undefined>;
  /** Empties the form and its preview, unless they hold another print by now than the one that was sent. */
  clear: (sent: CustomizationFieldInput[]) => void;
}

interface Props {
  customization: CustomizationDataFragment;
  stack: StackName;
  ref?: Ref<CustomizationHandle>;
}

const ERROR: CustomizationResult = { type: 'error', data: null };

/**
 * The order is fixed, number then name, because clear compares prints as JSON text.
 */
const toInput = ({ number, name }: Print): CustomizationFieldInput[] => [
  { name: 'number', value: number },
  { name: 'name', value: name },
];

/** What is printed on a jersey: a player of the server's list, or a name and number of one's own. */
export function Customization({ customization: { fields, options }, stack, ref }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { reset } = useCustomizationDispatch(stack);
  const [option, setOption] = useState('player');
  const playerForm = useRef<PlayerFormHandle>(null);
  const ownNameForm = useRef<OwnNameFormHandle>(null);

  // There is no dependency list, so the handle is made anew on each render and onSubmit sees the
  // current option.
  useImperativeHandle(ref, () => ({
    onSubmit: async () => {
      if (option === 'player') {
        const id = playerForm.current?.onSubmit();
        // The chosen player's id holds the print itself, and no id means that nobody is chosen.
        return id ? { type: 'success', data: toInput(readPlayerId(id)) } : ERROR;
      }
      // Stays an error unless the form calls back with its values.
      let result = ERROR;
      // handleSubmit returns a function, which is run and awaited here, so the result is read only
      // after the form has finished.
      await ownNameForm.current?.handleSubmit((values) => {
        result = { type: 'success', data: toInput(values) };
      })();
      return result;
    },
    clear: (sent) => {
      // The form that isn't rendered has an empty ref, so this finds the one on screen.
      const form = playerForm.current ?? ownNameForm.current;
      const print = form?.getPrint();
      // If 7 DE_JONG was sent and the form now holds number 10, the texts differ and the newer
      // print stays. A sent list in another order would not match either.
      if (print && JSON.stringify(toInput(print)) === JSON.stringify(sent)) form?.clear();
    },
  }));

  const choose = (id: string) => {
    // Choosing the option already shown must not wipe its preview.
    if (id !== option) reset();
    setOption(id);
  };

  // skipEntering keeps the first form from sliding in on arrival. Later, the player form comes and
  // goes on the left and the own name on the right.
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
