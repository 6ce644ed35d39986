/*
 * Offers the sending of one-time codes at two gateways. Both share `sendCode`, so a code from one
 * replaces a code from the other.
 */
import type { Routes } from '../http/router.ts';
import { sendCode } from './codes.ts';

const routes: Routes = {
  'POST /oapi/oapi-eci-ws/api/private/securite/v1/envoi-sms-otp': sendCode,
  'POST /apigee/vunsec/api/private/securite/v1/envoi-sms-otp': sendCode,
};

export default routes;
