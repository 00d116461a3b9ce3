import { gqlClient, useLocationsQuery } from 'core-api';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Svg } from '../../atoms/Svg';
import { Select, type SelectProps } from '../../molecules/Select';
import { createPlaceOptions } from './createPlaceOptions';

export interface DynamicSelectProps extends Omit<SelectProps, 'data' | 'isDisabled' | 'accessoryRight'> {
  country?: string;
  /** Offers the places within another one, which is picked in another field. */
  isDependsOn?: boolean;
  /** The id of that other place, once it is picked. */
  unitId?: string;
}

/** Offers the places of a country, or those within a place picked before. */
export function DynamicSelect({ country = '', isDependsOn = false, unitId, ...props }: DynamicSelectProps) {
  const isDisabled = isDependsOn && !unitId;
  const { data, isLoading } = useLocationsQuery(
    gqlClient,
    { country, unitId },
    { enabled: !isDisabled && country !== '' },
  );
  const isWithin = isDependsOn && Boolean(unitId);
  const subunits = data?.locations?.find((place) => place?.id === unitId)?.subunits;
  const isMissing = isWithin && Boolean(data) && !subunits;

  useEffect(() => {
    if (isMissing) Logger.sentry.captureMessage('Not found location or subunits');
  }, [isMissing]);

  return (
    <Select
      {...props}
      data={createPlaceOptions(isWithin ? subunits : data?.locations)}
      isDisabled={isDisabled}
      accessoryRight={isLoading ? <ActivityIndicator /> : <Svg name="arrow-down" />}
    />
  );
}
