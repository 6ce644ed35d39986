/*
 * Answers each posted online form with the next questionnaire. The customer lookup and the
 * switches are awaited first, so a rejection in either prevents the evaluation.
 */
import type { FastForm } from '../../app/online-forms/api/fast-records.ts';
import type { Routes } from '../http/router.ts';
import { obeySwitches } from '../http/typed-switches.ts';
import { customerIn } from '../identity-provider/tokens.ts';
import { evaluate } from './rules.ts';

const routes: Routes = {
  'POST /oapi/oapi-ws/api/odm/v2/questionnairefastreglesJson': async ({ request, body }) => {
    await customerIn(request);
    await obeySwitches(body);
    return { body: evaluate(JSON.parse(body) as FastForm) };
  },
};

export default routes;
