/*
 * Answers with the global view of the requesting customer, put together anew from their data each
 * time.
 */
import { globalView } from '../customers/customers.ts';
import type { Routes } from '../http/router.ts';
import { customerIn } from '../identity-provider/tokens.ts';

const routes: Routes = {
  'GET /oapi/oapi-eci-ws/api/user/me/v2/visionClient': async ({ request }) => ({ body: globalView(await customerIn(request)) }),
};

export default routes;
