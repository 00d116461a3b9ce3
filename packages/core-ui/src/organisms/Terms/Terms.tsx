import { type ConsentEvent, type ConsentsQuery, gqlClient, useConsentsQuery } from 'core-api';

import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { Loaded } from '../../molecules/Loaded';
import { Term, type TermProps } from '../../molecules/Term';

const getConsents = (answer: ConsentsQuery) => answer.formSchema?.consents ?? [];

interface Props extends Pick<TermProps, 'inverted' | 'onPressCheck'> {
  /** What the shopper is about to do. */
  event: ConsentEvent;
  /** By the version of a consent: whether the shopper has given it. */
  terms?: Record<string, boolean>;
  /** Gets the consents whenever the shop has been asked for them. */
  onLoad?: (consents: ReturnType<typeof getConsents>) => void;
}

/**
 * What the shop asks its customers to agree to. The caller keeps their answers; without `onPressCheck` there is nothing
 * to agree to, only to read.
 */
export function Terms({ event, terms, onLoad, ...look }: Props) {
  const query = useConsentsQuery(
    gqlClient,
    { event },
    {
      select: getConsents,
      // Another wording is another consent: nobody agrees to an old one.
      gcTime: 0,
      staleTime: 0,
      // But what stands there is what the shopper has ticked, also after a moment without a network.
      refetchOnReconnect: ({ state }) => !state.data,
      onSuccess: (answer) => onLoad?.(getConsents(answer)),
    },
  );
  if (query.data?.length === 0) return null;
  return (
    <Box wide gap="s12">
      <Loaded query={query} skeleton={<Skeleton wide h="s32" />} failure="button">
        {(consents) =>
          consents.map(({ versionId, titlePerex, titleLink, titleSuffix, detailUrl }) => (
            <Term
              key={versionId ?? titleLink}
              perex={titlePerex}
              link={titleLink}
              suffix={titleSuffix}
              url={detailUrl}
              versionId={versionId}
              isChecked={versionId ? terms?.[versionId] : false}
              showCheckBox={Boolean(look.onPressCheck)}
              {...look}
            />
          ))
        }
      </Loaded>
    </Box>
  );
}
