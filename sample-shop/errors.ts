import { GraphQLError } from 'graphql';

/** A refusal in the form that the app reads: a code that it may know, and for forms the refused fields. */
export const refuse = (
  message: string,
  code?: string,
  fields?: { name: string; message: string }[],
  more?: Record<string, unknown>,
) => new GraphQLError(message, { extensions: { ...(code && { code }), ...(fields && { fields }), ...more } });
