import type { CustomizationDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { useCustomizationDispatch } from 'core-stores';
import { Select, Svg } from 'core-ui';
import { type Ref, useImperativeHandle, useState } from 'react';

import { createPlayerOptions, type Print, readPlayerId } from './players';

export interface PlayerFormHandle {
  /** The chosen player's id. Without one the field says what is missing. */
  onSubmit: () => string | undefined;
  getPrint: () => Print | undefined;
  clear: () => void;
}

interface Props {
  options: CustomizationDataFragment['options'];
  stack: StackName;
  ref: Ref<PlayerFormHandle>;
}

export function CustomizationPlayerForm({ options, stack, ref }: Props) {
  const { t } = useTranslation();
  const { setMany, reset } = useCustomizationDispatch(stack);
  const [playerId, setPlayerId] = useState<string>();
  const [hasError, setHasError] = useState(false);

  const choose = (id?: string) => {
    setPlayerId(id);
    setHasError(false);
    if (!id) return reset();
    const { name, number } = readPlayerId(id);
    setMany([
      { key: 'name', value: name },
      { key: 'number', value: number },
    ]);
  };

  useImperativeHandle(ref, () => ({
    onSubmit: () => {
      setHasError(!playerId);
      return playerId;
    },
    getPrint: () => (playerId ? readPlayerId(playerId) : undefined),
    clear: () => choose(),
  }));

  return (
    <Select
      data={createPlayerOptions(options?.items)}
      label={options?.placeholder ?? undefined}
      placeholder="-"
      accessoryRight={<Svg name="arrow-down" />}
      defaultValue={playerId}
      onSelectChange={choose}
      error={hasError ? t('screen.productDetail.customization.error.selectPlayer') : undefined}
    />
  );
}
