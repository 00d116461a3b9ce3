import { gqlClient, useScratchCardQuery } from 'core-api';
import { navigate, useAppNavigation, useParams, useSafeGoBack } from 'core-hooks';
import { Routes } from 'core-routes';
import { Haptics } from 'core-services';
import { useLuckyCardsStore } from 'core-stores';
import {
  ActivityIndicator,
  Box,
  Center,
  InfoPanelError,
  Loaded,
  Screen,
  StatusBar,
  Text,
  TopNavigation,
} from 'core-ui';
import { Logger } from 'core-utils';
import { useEffect, useState } from 'react';

import { InfoPanel } from './InfoPanel';
import { logCardAction, logCodeView } from './log';
import { ScratchAction } from './ScratchAction';
import { ScratchCard } from './ScratchCard';
import { ScratchPointer } from './ScratchPointer';
import { SuccessPanel } from './SuccessPanel';
import { useNotificationCheck } from './useNotificationCheck';

/** A card of the season, with a prize below its cover. */
export function ChristmasScratchCard() {
  const { isOpened = false } = useParams('ChristmasScratchCard');
  const navigation = useAppNavigation();
  const goBack = useSafeGoBack();
  const [isFinished, setIsFinished] = useState(isOpened);
  const query = useScratchCardQuery(gqlClient, undefined, { select: ({ scratchCard }) => scratchCard ?? null });
  const card = query.data;
  const code = card?.prize?.code ?? null;

  useNotificationCheck(() => navigate(navigation, Routes.NOTIFICATIONS_REMINDER, { type: 'scratch-card' }));
  useEffect(() => {
    if (isOpened) logCodeView(code);
  }, [isOpened, code]);

  const uncover = async (type: 'click' | 'interact') => {
    setIsFinished(true);
    await Promise.all([Haptics.impactFeedbackMedium(), logCardAction('scratch', type), logCodeView(code)]);
    if (card?.id) useLuckyCardsStore.getState().setOpenedLuckyCards(card.id);
    else Logger.sentry.captureMessage('ScratchCard: cardId is undefined');
  };
  const close = async () => {
    await logCardAction('close');
    await goBack();
  };

  if (query.error && !card) {
    return (
      <Screen exit="Close">
        <Loaded query={query} skeleton={null}>
          {() => null}
        </Loaded>
      </Screen>
    );
  }
  if (card === null) {
    return (
      <Screen exit="Close">
        <Center flex={1}>
          <InfoPanelError type="not-found" onPress={goBack} />
        </Center>
      </Screen>
    );
  }
  return (
    <Box flex={1} bg="primary.base">
      <StatusBar isDark />
      <TopNavigation
        transparent
        accessoryLeft={<TopNavigation.Close color="singletons.white" onPress={close} />}
        accessoryRight={card && <ScratchAction isFinished={isFinished} onPress={() => void uncover('click')} />}
      />
      {card ? (
        <>
          <Text
            px="s16"
            py="s24"
            fontSize="xl"
            fontWeight="heavy"
            textTransform="uppercase"
            color="singletons.white"
            textAlign="center"
            accessibilityRole="header"
          >
            {card.title}
          </Text>
          <ScratchCard
            {...card}
            isOpened={isOpened}
            isFinished={isFinished}
            onFinished={() => void uncover('interact')}
          />
          <Center flex={1}>{!isFinished && <ScratchPointer />}</Center>
          {isFinished ? (
            <SuccessPanel {...card.prize} isOpened={isOpened} />
          ) : (
            <InfoPanel expiration={card.expiration} />
          )}
        </>
      ) : (
        <Center flex={1}>
          <ActivityIndicator color="white" />
        </Center>
      )}
    </Box>
  );
}
