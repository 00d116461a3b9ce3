import { useEffect, useImperativeHandle } from 'react';

import { createStandIn } from '../standIn';
import type { PayLaterView as View } from './payLaterSdk.types';
import { hideSampleSheet, showSampleSheet } from './sampleSheet.web';

const payLater = createStandIn('payLater', {
  initialize: (_clientToken: string, _returnUrl: string) => undefined,
  authorize: showSampleSheet,
  finalize: showSampleSheet,
});

/** The sample shop looks for the words in the token. */
export const PayLaterView: View = ({ ref, clientToken, returnUrl, onAuthorized, onFinalized, onError }) => {
  const end = (tell: () => void) => () => {
    hideSampleSheet();
    tell();
  };
  const refuse = end(() => onAuthorized(false, null, false));
  useImperativeHandle(ref, () => ({
    authorize: () =>
      payLater.authorize(
        'Pay within 30 days',
        {
          Agree: end(() => onAuthorized(true, 'APPROVED', false)),
          'Agree, and confirm it afterwards': end(() => onAuthorized(true, null, true)),
          'Agree, and let the shop be refused': end(() => onAuthorized(true, 'REFUSED', false)),
          'Let the lender fail': end(onError),
          Close: refuse,
        },
        refuse,
      ),
    finalize: () => payLater.finalize('Confirm it', { Confirm: end(() => onFinalized(true, 'APPROVED')) }, refuse),
  }));
  useEffect(() => {
    payLater.initialize(clientToken, returnUrl);
  }, [clientToken, returnUrl]);
  return (
    <div style={{ margin: 16, padding: 20, borderRadius: 12, background: '#ffb3c7', font: '16px system-ui' }}>
      <b>Pay in 30 days.</b> No interest, no fees.
    </div>
  );
};
