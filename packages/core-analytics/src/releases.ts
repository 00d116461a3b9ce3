/** A limited release, as the cards and the detail know it. */
export interface LoggedRelease {
  id?: string | null;
  title?: string | null;
  subtitle?: string | null;
  sku?: string | null;
  status?: string | null;
  value?: number | null;
  currency?: string | null;
  launchDate?: string | null;
  closedAt?: string | null;
}

/** What all events of limited releases tell about the release. */
export const releaseToEventParams = ({ closedAt, ...release }: LoggedRelease) => ({
  releases_brand: null,
  releases_color: null,
  releases_countdown_minutes: closedAt ? (new Date(closedAt).getTime() - Date.now()) / 60_000 : null,
  releases_currency: release.currency ?? null,
  releases_group_name: release.subtitle ?? null,
  releases_id: release.id,
  releases_launch_date: release.launchDate ?? null,
  releases_name: release.title ?? null,
  releases_price: release.value ?? null,
  releases_sku: release.sku ?? null,
  releases_status: release.status ?? null,
});

export type ReleasesEventParams = ReturnType<typeof releaseToEventParams>;
