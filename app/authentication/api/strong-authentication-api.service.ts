import { HttpClient, HttpResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { EnvironmentService } from 'app/core/environment/environment.service';
import type { OtpContext } from '../rules/one-time-codes';

const URL_OAPI_GET_OTP = '/oapi-eci-ws/api/private/securite/v1/envoi-sms-otp';
const URL_VUNSEC_GET_OTP = '/vunsec/api/private/securite/v1/envoi-sms-otp';

/** Has a one-time code sent to the customer's mobile, by one of the two gateways. */
@Injectable({ providedIn: 'root' })
export class StrongAuthenticationApiService {
  private readonly http = inject(HttpClient);
  private readonly environment = inject(EnvironmentService);

  @DemoAware('StrongAuthenticationApiService', 'getOtpOapi')
  getOtpByOapi(): Observable<HttpResponse<OtpContext>> {
    return this.getOtp(this.environment.environment.oapiUrl + URL_OAPI_GET_OTP);
  }

  @DemoAware('StrongAuthenticationApiService', 'getOtpVunsec')
  getOtpByVunsec(): Observable<HttpResponse<OtpContext>> {
    return this.getOtp(this.environment.environment.apigeeUrl + URL_VUNSEC_GET_OTP);
  }

  private getOtp(address: string): Observable<HttpResponse<OtpContext>> {
    return this.http.post<OtpContext>(address, {}, { observe: 'response' });
  }
}
