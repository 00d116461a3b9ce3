import { ConsentEvent, gqlClient, useConsentsQuery } from 'core-api';

import { Box } from '../../atoms/Box';
import { Term } from '../../molecules/Term';

interface Props {
  /** By the version of a consent: whether the shopper has given it. */
  terms: Record<string, boolean>;
  onPressCheck: (versionId: string, isChecked: boolean) => void;
}

/** What the shop asks new customers to agree to. */
export function Terms({ terms, onPressCheck }: Props) {
  const { data } = useConsentsQuery(gqlClient, { event: ConsentEvent.Registration });
  const consents = data?.formSchema?.consents ?? [];
  if (consents.length === 0) return null;
  return (
    <Box wide gap="s12">
      {consents.map(({ versionId, titlePerex, titleLink, titleSuffix, detailUrl }) => (
        <Term
          key={versionId ?? titleLink}
          perex={titlePerex}
          link={titleLink}
          suffix={titleSuffix}
          url={detailUrl}
          versionId={versionId}
          isChecked={versionId ? terms[versionId] : false}
          onPressCheck={onPressCheck}
        />
      ))}
    </Box>
  );
}
