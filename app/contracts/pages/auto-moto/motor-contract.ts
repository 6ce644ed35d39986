import { computed, effect, inject, signal, untracked } from '@angular/core';
import { Store } from '@ngxs/store';
import { getVehiclesFromContractDetail } from '../../rules/contract-helper';
import { contractCard } from '../../rules/contract-card';
import { contractFromRoute } from '../../state/contract-from-route';
import { ContractFacade } from '../../state/contract.facade';
import { contractDetail } from '../../state/contract.selectors';

/** The vehicles' contract in the address of a page or tab. Its details are loaded once, whoever asks first. */
export function motorContractFromRoute(
  load: 'autoContractPageGetDetails' | 'autoPartnerGarageSearchGetDetails' = 'autoContractPageGetDetails',
) {
  const facade = inject(ContractFacade);
  const { number, contract } = contractFromRoute();
  const detail = inject(Store).selectSignal(contractDetail(number));
  const hasFailed = signal(false);

  effect(() => {
    const current = contract();
    if (current) untracked(() => facade[load](current).subscribe({ error: () => hasFailed.set(true) }));
  });

  return {
    number,
    contract,
    detail,
    vehicles: computed(() => (detail() ? getVehiclesFromContractDetail(detail()!) : [])),
    status: computed(() => (detail() ? 'loaded' : hasFailed() ? 'failed' : 'loading')),
    /** The head of the pages, with the plate and the brand of the first vehicle. */
    cardWith: (withoutVehicle: string) =>
      computed(() => {
        const current = contract();
        const [vehicle] = detail()?.informationGenerale.listVehicule ?? [];
        return (
          current &&
          contractCard(current, {
            overline: current.libelle1Contrat?.toUpperCase(),
            title: [vehicle?.immat, vehicle?.marque].filter(Boolean).join(' ') || withoutVehicle,
            numberLabel: 'contract.myContract',
          })
        );
      }),
  } as const;
}
