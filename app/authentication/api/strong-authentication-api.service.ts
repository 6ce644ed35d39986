/*
 * Asks for a one-time code through either of two gateways. The methods differ only in back end and
 * address, and return the whole response, so a caller can read its status and headers besides the
 * body.
 */
import type { HttpResponse } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { OTP_CONTEXT, OtpContext } from '../rules/one-time-codes';

const URL_OAPI_GET_OTP = '/oapi-eci-ws/api/private/securite/v1/envoi-sms-otp';
const URL_VUNSEC_GET_OTP = '/vunsec/api/private/securite/v1/envoi-sms-otp';

/** Requests a one-time code by SMS, through one of the two gateways. */
@Injectable({ providedIn: 'root' })
export class StrongAuthenticationApiService {
  private readonly apigee = backEnd('apigeeUrl');
  private readonly oapi = backEnd('oapiUrl');

  /**
   * The name given here, `getOtpOapi`, isn't the method's own, so a search for the method doesn't
   * find it.
   */
  @DemoAware('StrongAuthenticationApiService', 'getOtpOapi')
  getOtpByOapi(): Observable<HttpResponse<OtpContext>> {
    return this.oapi.respond(OTP_CONTEXT, 'POST', URL_OAPI_GET_OTP, {});
  }

  @DemoAware('StrongAuthenticationApiService', 'getOtpVunsec')
  getOtpByVunsec(): Observable<HttpResponse<OtpContext>> {
    return this.apigee.respond(OTP_CONTEXT, 'POST', URL_VUNSEC_GET_OTP, {});
  }
}
