import home from '../../assets/i18n/mrh.fr.json' with { type: 'json' };
import business from '../../assets/i18n/atelio.fr.json' with { type: 'json' };
import motor from '../../assets/i18n/auto.fr.json' with { type: 'json' };

const texts = Object.keys({ ...home, ...motor, ...business });

interface Excess {
  type: 'EURO' | 'POURCENTAGE' | 'CHAINE';
  valeur: number | string;
  minMontant?: number;
  maxMontant?: number;
}

/**
 * Returns a guarantee by the key of its title, with the keys of its explanations in the text files. A number in `valeur` is the maximum
 * amount covered.
 */
export function guarantee(libelle: string, valeur: boolean | number = true, franchise: Excess | null = null) {
  const labels = texts.filter((key) => key.startsWith(`${libelle}.tooltip.texte`));
  return {
    codeGarantie: null,
    libelle,
    souscrite: valeur !== false,
    type: typeof valeur === 'number' ? 'EURO' : 'BOOLEAN',
    valeur: String(valeur),
    listValeur: null,
    preTextValeur: typeof valeur === 'number' ? 'auto.vehicule.garantiePreTextJusqua' : null,
    postTextValeur: null,
    franchise,
    tooltip: { id: libelle, title: `${libelle}.tooltip.title`, labels, displayed: labels.length > 0 },
  };
}
