import { gqlClient, useLocationsQuery } from 'core-api';
import { useLatest } from 'core-hooks';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Svg } from '../../atoms/Svg';
import { Select, type SelectProps } from '../../molecules/Select';
import { createPlaceOptions } from './createPlaceOptions';

export interface DynamicSelectProps extends Omit<SelectProps, 'data' | 'query' | 'isDisabled' | 'accessoryRight'> {
  country?: string;
  /** Offers the places within another one, which is picked in another field. */
  isDependsOn?: boolean;
  /** The id of that other place, once it is picked. */
  unitId?: string;
  /** Saved forms may bring a place without its unit id. It is told once the places are there. */
  onFindUnitId?: (unitId: string) => void;
}

/** Offers the places of a country, or those within a place picked before. */
export function DynamicSelect({
  country = '',
  isDependsOn = false,
  unitId,
  onFindUnitId,
  ...props
}: DynamicSelectProps) {
  const isDisabled = isDependsOn && !unitId;
  const hasPlaces = !isDisabled && country !== '';
  const query = useLocationsQuery(gqlClient, { country, unitId }, { enabled: hasPlaces });
  const { data, isLoading } = query;
  const isWithin = isDependsOn && Boolean(unitId);
  const subunits = data?.locations?.find((place) => place?.id === unitId)?.subunits;
  const isMissing = isWithin && Boolean(data) && !subunits;

  useEffect(() => {
    if (isMissing) Logger.sentry.captureMessage('Not found location or subunits');
  }, [isMissing]);

  const places = createPlaceOptions(isWithin ? subunits : data?.locations);
  const { defaultValue, defaultUnitId } = props;
  const chosen = places.filter((place) => place.id === defaultValue || place.unitId === defaultValue);
  const foundUnitId = defaultUnitId || chosen.length !== 1 ? undefined : chosen[0]?.unitId;
  const tellUnitId = useLatest(onFindUnitId);

  useEffect(() => {
    if (foundUnitId) tellUnitId(foundUnitId);
  }, [foundUnitId, tellUnitId]);

  return (
    <Select
      {...props}
      data={places}
      query={hasPlaces ? query : undefined}
      isDisabled={isDisabled}
      accessoryRight={isLoading ? <ActivityIndicator /> : <Svg name="arrow-down" />}
    />
  );
}
