import { releaseToEventParams } from 'core-analytics';
import { useStackReleases } from 'core-hooks';
import { Firebase } from 'core-services';
import { Box, Card, type ReleaseCardData } from 'core-ui';

export function ReleaseCard({ index, ...release }: ReleaseCardData & { index: number }) {
  const { goReleaseDetail } = useStackReleases();
  const open = () => {
    Firebase.Analytics.logEvent('releases_select', {
      ...releaseToEventParams(release),
      releases_location: 'releases',
      releases_position: index,
    });
    if (release.id) goReleaseDetail(release.id);
  };
  return (
    <Box pb="s16">
      <Card {...release} onPress={open} />
    </Box>
  );
}
