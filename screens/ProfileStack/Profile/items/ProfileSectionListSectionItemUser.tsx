/*
 * Draws the shopper's name card, the row into the club and, without VIP status, a banner for it.
 * One customer query feeds them all: Loaded shows a skeleton card until the answer and then hands
 * the viewer to the real one. The club row stands outside Loaded, so it can be used before the
 * answer.
 */
import { type CustomerDataFragment, gqlClient, LoyaltyStatus, useCustomerQuery } from 'core-api';
import { byBrand, Config } from 'core-config';
import { useStackProfile, useTranslation } from 'core-hooks';
import {
  Box,
  Image,
  ListItem,
  ListItemRoundness,
  ListItemVariantsType,
  Loaded,
  Row,
  Skeleton,
  Svg,
  Text,
} from 'core-ui';
import { dayjs } from 'core-utils';

import { VIPBanner } from './VIPBanner';

/**
 * The text may shrink, so a long name gives way to the badge instead of pushing it out of the row.
 */
function Name({ children, isVIP }: { children: string; isVIP: boolean }) {
  return (
    <Row align="center" justify="space-between">
      <Text
        flexShrink={1}
        fontWeight="medium"
        color={byBrand({ trovana: 'singletons.vipGreen', lumisse: 'textPrimary' })}
      >
        {children}
      </Text>
      {isVIP && <Svg name="vip-badge" />}
    </Row>
  );
}

function Club({ isVIP }: { isVIP: boolean }) {
  const { t } = useTranslation();
  const { goClub } = useStackProfile();
  // What the rows of both brands share. One adds a plain title, the other a sign on the left and a
  // drawn name.
  const row = { description: t('general.clubDescription'), roundness: ListItemRoundness.ALL, onPress: goClub };
  if (Config.IS_LUMISSE) return <ListItem {...row} title={t('general.lumisse.fam')} />;
  return (
    <ListItem {...row} accessoryLeft={<Svg name="vip" size="s36" color={isVIP ? undefined : 'backgroundLight'} />}>
      <Svg name="trovana-club" />
    </ListItem>
  );
}

/** The name comes with the first answer. */
function Customer({ customer, isVIP }: { customer?: CustomerDataFragment | null; isVIP: boolean }) {
  const { t } = useTranslation();
  const registered = customer?.registered;
  // Empty parts of the name are dropped before joining, so a first name alone leaves no space
  // behind it. Without a registration date the line about membership is left out.
  return (
    <ListItem
      variant={ListItemVariantsType.VIP}
      roundness={ListItemRoundness.ALL}
      accessoryLeft={
        customer?.picture && <Image source={customer.picture} width="s36" height="s36" borderRadius={40} />
      }
      accessoryRight={<Box />}
      description={registered && t('general.clubFrom', { date: dayjs(registered).format('L') })}
    >
      {customer ? (
        <Name isVIP={isVIP}>{[customer.firstName, customer.lastName].filter(Boolean).join(' ')}</Name>
      ) : (
        <Skeleton type="dark" borderRadius="rb8" w={180} h={39} />
      )}
    </ListItem>
  );
}

/** Who is signed in, and their way into the club. */
export function ProfileSectionListSectionItemUser() {
  const query = useCustomerQuery(gqlClient);
  // Missing data, viewer or loyalty all count as not VIP. A VIP may therefore see the banner until
  // the answer comes.
  const isVIP = query.data?.viewer?.loyalty?.status === LoyaltyStatus.Vip;
  return (
    <>
      <Loaded query={query} skeleton={<Customer isVIP={false} />} failure="button">
        {({ viewer }) => <Customer customer={viewer} isVIP={isVIP} />}
      </Loaded>
      <Box h="s24" />
      <Club isVIP={isVIP} />
      {!isVIP && <VIPBanner />}
    </>
  );
}
