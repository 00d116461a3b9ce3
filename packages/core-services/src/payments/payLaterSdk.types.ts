import type { ReactNode, Ref } from 'react';

export interface PayLaterHandle {
  /** Asks the shopper to agree. The outcome comes as `onAuthorized`. */
  authorize(): void;
  /** Completes an agreement that needs it. The outcome comes as `onFinalized`. */
  finalize(): void;
}

export interface PayLaterProps {
  ref: Ref<PayLaterHandle>;
  /** Another one loads another offer. */
  clientToken: string;
  returnUrl: string;
  onAuthorized: (isApproved: boolean, token: string | null, mustFinalize: boolean) => void;
  onFinalized: (isApproved: boolean, token: string | null) => void;
  /** The offer can't go on. */
  onError: () => void;
}

/** The lender's own view with its offer. */
export type PayLaterView = (props: PayLaterProps) => ReactNode;
