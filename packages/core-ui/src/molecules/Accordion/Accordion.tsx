import { useScrollToTop } from '@react-navigation/native';
import { type ServerLink, useBottomTabHeight } from 'core-hooks';
import { spacing } from 'core-theme';
import { compositionKey } from 'core-utils';
import { useRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';

import { ScrollView } from '../../atoms/AScrollView';
import { AccordionList, type Section } from './AccordionList';

interface Props {
  items?: readonly (Section & { id?: string | null })[] | null;
  onPressItem: (link: ServerLink) => void;
}

/** A menu of sections that open and close. */
export function Accordion({ items, onPressItem }: Props) {
  const list = useRef<PlatformScrollView>(null);
  const { height } = useBottomTabHeight();
  useScrollToTop(list);

  if (!items?.length) return null;
  return (
    <ScrollView ref={list} style={{ marginBottom: height }} contentContainerStyle={{ paddingBottom: spacing.s48 }}>
      {items.map(({ id, ...section }, index) => (
        <AccordionList
          key={compositionKey(id, index)}
          {...section}
          index={index}
          onScrollTo={(y) => list.current?.scrollTo({ y })}
          onPressItem={onPressItem}
        />
      ))}
    </ScrollView>
  );
}
