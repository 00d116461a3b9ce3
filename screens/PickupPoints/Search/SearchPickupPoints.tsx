import { type Place, useBackHandler, useSafeGoBack } from 'core-hooks';
import { Box, type TextInputHandle } from 'core-ui';
import { useRef } from 'react';

import { calculateDeltas, type Region } from '../regions';
import { SearchPickupPointsHeader } from './SearchPickupPointsHeader';
import { SearchPickupPointsList } from './SearchPickupPointsList';
import { SearchPickupPointsOverlay } from './SearchPickupPointsOverlay';
import type { PlaceSearch } from './useSearchPickupPoints';

interface Props extends PlaceSearch {
  animateToRegion: (region: Region) => void;
}

/** Searches for an address and brings the map there. It opens with its field, and going back closes it first. */
export function SearchPickupPoints({ animateToRegion, ...search }: Props) {
  const { searchValue, setSearchValue, setIsFocused, isSearchOpen, setIsSearchOpen, items, isLoading } = search;
  const field = useRef<TextInputHandle>(null);
  const goBack = useSafeGoBack();

  const close = () => {
    field.current?.blur();
    setIsSearchOpen(false);
  };
  useBackHandler(() => {
    if (isSearchOpen) close();
    return isSearchOpen;
  });

  const choose = ({ geometry: { location, viewport } }: Place) => {
    close();
    animateToRegion({ latitude: location.lat, longitude: location.lng, ...calculateDeltas(viewport) });
  };

  return (
    <Box absolute inset={0} pointerEvents="box-none">
      <SearchPickupPointsOverlay isOpen={isSearchOpen} />
      <SearchPickupPointsHeader
        ref={field}
        searchValue={searchValue}
        setSearchValue={setSearchValue}
        isLoading={isLoading}
        onFocusSearchInput={() => {
          setIsFocused(true);
          setIsSearchOpen(true);
        }}
        onBlurSearchInput={() => {
          setIsFocused(false);
          if (!searchValue) setIsSearchOpen(false);
        }}
        onPressClose={() => (isSearchOpen ? close() : void goBack())}
        onReset={() => {
          setSearchValue('');
          field.current?.focus();
        }}
      />
      {isSearchOpen && items.length > 0 && <SearchPickupPointsList items={items} onPressItem={choose} />}
    </Box>
  );
}
