import { ConsentEvent, type ConsentsQuery, gqlClient, useConsentsQuery } from 'core-api';

import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { Loaded } from '../../molecules/Loaded';
import { Term } from '../../molecules/Term';

const getConsents = (answer: ConsentsQuery) => answer.formSchema?.consents ?? [];

interface Props {
  /** By the version of a consent: whether the shopper has given it. */
  terms?: Record<string, boolean>;
  /** Without it there is nothing to agree to, only to read. */
  onPressCheck?: (versionId: string, isChecked: boolean) => void;
}

/** What the shop asks new customers to agree to. It makes no account without the consents that it needs. */
export function Terms({ terms, onPressCheck }: Props) {
  const query = useConsentsQuery(gqlClient, { event: ConsentEvent.Registration }, { select: getConsents });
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
              showCheckBox={Boolean(onPressCheck)}
              onPressCheck={onPressCheck}
            />
          ))
        }
      </Loaded>
    </Box>
  );
}
