import { ConsentEvent } from 'core-api';
import { useRegistrationStore } from 'core-stores';
import { Terms as Consents } from 'core-ui';

export function Terms({ releaseId }: { releaseId: string }) {
  const terms = useRegistrationStore(({ registrations }) => registrations.get(releaseId)?.terms);
  const { setTerms, toggleTerm } = useRegistrationStore.getState();
  return (
    <Consents
      event={ConsentEvent.RaffleRegistration}
      terms={terms}
      onPressCheck={(versionId, isTicked) => toggleTerm(releaseId, versionId, isTicked)}
      // Nobody has agreed to a wording that they have not seen: each answer of the shop unticks everything.
      onLoad={(consents) => {
        const versions = consents.flatMap(({ versionId }) => versionId ?? []);
        setTerms(releaseId, Object.fromEntries(versions.map((versionId) => [versionId, false])));
      }}
    />
  );
}
