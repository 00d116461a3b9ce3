import { keepPreviousData } from '@tanstack/react-query';
import { gqlClient, isAdditionalService, useAdditionalServicesQuery } from 'core-api';
import { Fragment } from 'react';

import { Divider } from '../../atoms/Divider';
import { Skeleton } from '../../atoms/Skeleton';
import { AdditionalServiceAccordion } from '../../molecules/AdditionalServiceAccordion';

const Placeholder = () => (
  <>
    <Skeleton wide h="s84" />
    <Divider />
  </>
);

/** What can be ordered beside the products, such as a faster handling. A cart can do without: a failure shows nothing. */
export function AdditionalServices() {
  const { data, isPending } = useAdditionalServicesQuery(gqlClient, undefined, { placeholderData: keepPreviousData });
  if (isPending) {
    return (
      <>
        <Placeholder />
        <Placeholder />
      </>
    );
  }
  return data?.checkout?.additionalServices?.filter(isAdditionalService).map((service) => (
    <Fragment key={service.id}>
      <AdditionalServiceAccordion additionalService={service} />
      <Divider />
    </Fragment>
  ));
}
