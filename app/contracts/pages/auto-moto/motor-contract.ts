import { computed } from '@angular/core';
import { contractCard } from '../../rules/contract-card';
import { getVehiclesFromContractDetail } from '../../rules/contract-helper';
import { LoadDetails, contractDetailsFromRoute } from '../../state/contract-from-route';
import { AutoContractPageGetContractDetails } from '../../state/contract.actions';

/** Returns the motor contract to which the URL of a page or tab belongs, with its vehicles. */
export function motorContractFromRoute(Load: LoadDetails = AutoContractPageGetContractDetails) {
  const route = contractDetailsFromRoute(Load);
  const { contract, detail } = route;
  return {
    ...route,
    vehicles: computed(() => (detail() ? getVehiclesFromContractDetail(detail()!) : [])),
    /** Returns the card at the top of the pages, with the registration and brand of the first vehicle. */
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
