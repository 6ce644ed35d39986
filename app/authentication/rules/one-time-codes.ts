import type { Read } from 'app/core/http/in-form';

/** Answer after a code was sent. Its `data` identify the code and must be sent back together with what the customer types. */
export const OTP_CONTEXT = { 'data!': { 'contextId!': 'text', 'contextHash!': 'text' }, status: 'text' } as const;
export type OtpContext = Read<typeof OTP_CONTEXT>;

/** No new code was sent, as the last one is less than a minute old. */
export const OTP_SENDING_REFUSED_CODE = '1302';
export const OTP_INVALID_CODE = '2';
export const OTP_ATTEMPTS_EXCEEDED_CODE = '1009';

export const OTP_CONTEXT_ID_PARAM = 'otp-context-id';
export const OTP_CONTEXT_HASH_PARAM = 'otp-context-hash';
export const OTP_RESPONSE_PARAM = 'otp-response';

interface ConfirmedBy {
  otpContextId: string;
  otpContextHash: string;
  /** The code that the customer has typed. */
  otpResponse: string;
}

/** Returns the query string for a request that is confirmed by a one-time code. */
export const otpQuery = ({ otpContextId, otpContextHash, otpResponse }: ConfirmedBy): string =>
  [
    [OTP_CONTEXT_ID_PARAM, otpContextId],
    [OTP_CONTEXT_HASH_PARAM, otpContextHash],
    [OTP_RESPONSE_PARAM, otpResponse],
  ]
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');
