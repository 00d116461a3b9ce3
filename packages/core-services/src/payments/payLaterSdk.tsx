import { useEffect, useImperativeHandle, useRef } from 'react';
import { KlarnaPaymentView } from 'react-native-klarna-inapp-sdk';

import type { PayLaterView as View } from './payLaterSdk.types';

export const PayLaterView: View = ({ ref, clientToken, returnUrl, onAuthorized, onFinalized, onError }) => {
  const view = useRef<KlarnaPaymentView>(null);
  useImperativeHandle(ref, () => ({
    authorize: () => view.current?.authorize(),
    finalize: () => view.current?.finalize(),
  }));
  useEffect(() => view.current?.initialize(clientToken, returnUrl), [clientToken, returnUrl]);
  return (
    <KlarnaPaymentView
      ref={view}
      style={{ flex: 1 }}
      category="klarna"
      returnUrl={returnUrl}
      onInitialized={() => view.current?.load()}
      onLoaded={() => undefined}
      onLoadedPaymentReview={() => undefined}
      // The view counts these functions' parameters to learn in which form they want theirs.
      onAuthorized={(isApproved, token, mustFinalize) => onAuthorized(isApproved, token, Boolean(mustFinalize))}
      onReauthorized={() => undefined}
      onFinalized={(isApproved, token) => onFinalized(isApproved, token)}
      onError={() => onError()}
    />
  );
};
