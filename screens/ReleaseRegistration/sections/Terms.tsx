import { ConsentEvent, gqlClient, useConsentsQuery } from 'core-api';
import { useRegistrationStore } from 'core-stores';
import { Terms as Consents } from 'core-ui';

/** Nobody has agreed to a wording that they have not seen: each answer of the shop unticks everything. */
function useFreshTerms(releaseId: string) {
  useConsentsQuery(
    gqlClient,
    { event: ConsentEvent.RaffleRegistration },
    {
      gcTime: 0,
      staleTime: 0,
      onSuccess: ({ formSchema }) => {
        const versions = (formSchema?.consents ?? []).flatMap(({ versionId }) => versionId ?? []);
        const terms = Object.fromEntries(versions.map((versionId) => [versionId, false]));
        useRegistrationStore.getState().setTerms(releaseId, terms);
      },
    },
  );
}

export function Terms({ releaseId }: { releaseId: string }) {
  const terms = useRegistrationStore(({ registrations }) => registrations.get(releaseId)?.terms);
  useFreshTerms(releaseId);
  return (
    <Consents
      event={ConsentEvent.RaffleRegistration}
      terms={terms}
      onPressCheck={(versionId, isTicked) => useRegistrationStore.getState().toggleTerm(releaseId, versionId, isTicked)}
    />
  );
}
