import { isErrorWithMessage, readCode } from './errors';

export interface FailedAnswer {
  status: number;
  errors?: unknown[];
  /** What was asked for came beside the errors. Callers don't get it. */
  isHalf?: boolean;
  /** The body of an answer that is not a GraphQL answer, such as a gateway's error page. */
  error?: string;
}

const describe = (error: unknown) =>
  [isErrorWithMessage(error) ? error.message : '', readCode(error) ? `(${readCode(error)})` : '']
    .filter(Boolean)
    .join(' ');

/**
 * The server answered, but not with the data that was asked for. The message is made of the server's own messages and
 * codes alone: reports carry it, and what the app has sent may hold passwords and card data.
 */
export class RequestFailure extends Error {
  override name = 'RequestFailure';
  readonly response: FailedAnswer;
  readonly request: { query: string };

  constructor(response: FailedAnswer, query: string) {
    const texts = (response.errors ?? []).map(describe).filter(Boolean);
    super(texts.join('\n') || `The server answered with status ${response.status}, but not with what was asked for`);
    this.response = response;
    this.request = { query };
  }
}
