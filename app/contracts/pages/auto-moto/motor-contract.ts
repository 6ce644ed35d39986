import { computed } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { getVehiclesFromContractDetail } from '../../rules/contract-helper';
import { LoadDetails, contractDetailsFromRoute } from '../../state/contract-from-route';
import { AutoContractPageGetContractDetails } from '../../state/contract.actions';

/** The vehicles' contract in the address of a page or tab. */
export function motorContractFromRoute(Load: LoadDetails = AutoContractPageGetContractDetails) {
  const route = contractDetailsFromRoute(Load);
  const { contract, detail } = route;
  return {
    ...route,
    vehicles: computed(() => (detail() ? getVehiclesFromContractDetail(detail()!) : [])),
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
  };
}
