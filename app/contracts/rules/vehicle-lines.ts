/*
 * Turns a vehicle record into label and value lines for display. Small local helpers format each
 * kind of value and give undefined for missing or zero input, and the vehicle type decides whether
 * weight, kind, insured value and engine size apply. The list has the same lines in the same order
 * for any vehicle; callers drop or hide those without a value.
 */
import { euroText, plainNumber } from 'app/core/formats/amounts';
import { shortDate } from 'app/core/formats/calendar-date';
import type { Translator } from 'app/core/i18n/translator';
import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';
import * as codes from './contract-codes';
import type { TypedVehicle } from './contract-helper';

/**
 * Skips empty parts, so a missing postcode or garage text leaves no stray space.
 */
const joined = (...texts: (string | null | undefined | false)[]): string => texts.filter(Boolean).join(' ');

/**
 * Returns the lines about an insured vehicle. A line has no value if it doesn't apply to the vehicle or its content is unknown. `dueDate`
 * is the contract's due date as it is shown.
 */
export function vehicleLines(vehicle: TypedVehicle, dueDate: string, translate: Translator): InfoLine[] {
  const { type, prenomTitulaireCarteGrise: firstName, nomTitulaireCarteGrise: lastName } = vehicle;
  const isTowed = type === codes.VEHICLE_TYPE_CARAVAN || type === codes.VEHICLE_TYPE_TRAILER;
  const text = (key: string | null | undefined) => (key ? translate(key) : undefined);
  const date = (day: string | null | undefined) => (day ? shortDate(day) : undefined);
  const euros = (amount: number | null | undefined) => (amount ? euroText(amount) : undefined);
  // The value may be a number or a string, and the string "0" is truthy, hence the second check.
  // "125" with the unit "cm" gives "125" followed by the translated unit.
  const measure = (value: string | number | null | undefined, unit: string) =>
    value && Number(value) !== 0 ? `${value} ${translate(`contract.auto.${unit}`)}` : undefined;
  // For "NEW_AUTO", `garageClosNA` is used untranslated and `garageClos` is ignored. Otherwise the
  // translated label appears if `garageClos` is true; if it's false, `joined` drops it and "69003
  // LYON" remains.
  const garage = vehicle.contrat === 'NEW_AUTO' ? vehicle.garageClosNA : vehicle.garageClos && text(vehicle.libelleGarage);

  const lines: (Omit<InfoLine, 'value'> & { value: string | null | undefined })[] = [
    { label: 'model', value: vehicle.modele },
    { label: 'pf', value: measure(vehicle.puissance, 'cv') },
    { label: 'poid', value: isTowed ? measure(vehicle.poids, 'kg') : undefined },
    { label: 'genre', value: isTowed ? vehicle.genre : undefined },
    { label: 'valeur.assuree', value: isTowed ? euros(vehicle.valeurAssuree) : undefined },
    { label: 'cylindree', value: type === codes.VEHICLE_TYPE_TWO_WHEELS ? measure(vehicle.cylindree, 'cm') : undefined },
    { label: 'date.circulation', value: date(vehicle.miseEnCirculation) },
    { label: 'date.acquisition', value: date(vehicle.dateAcquisition) },
    { label: 'titulaire', value: firstName && lastName ? joined(firstName, lastName) : undefined },
    { label: 'vehicle.achat', value: text(vehicle.vehiculeAcheteParProfessionnel) },
    { label: 'val.neuf', value: euros(vehicle.valeurANeuf) },
    { label: 'val.achat', value: euros(vehicle.valeurAchat) },
    { label: 'garage', hasInfoIcon: true, value: joined(vehicle.codePostalGarage, vehicle.communeGarage, garage) },
    { label: 'usage', hasInfoIcon: true, value: text(vehicle.usage) },
    { label: 'bonus', labelNote: dueDate, value: vehicle.bonus ? String(vehicle.bonus) : undefined },
    { label: 'malus', labelNote: dueDate, value: vehicle.malus ? `${plainNumber(100 * vehicle.malus)} %` : undefined },
  ];
  // Completes the label to a full translation key, still untranslated. An empty string, as
  // `joined` returns without any parts, and null both become undefined here.
  return lines.map((line) => ({ ...line, label: `contract.auto.${line.label}`, value: line.value || undefined }));
}
