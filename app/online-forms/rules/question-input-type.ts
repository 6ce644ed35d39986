/** The kinds of questions, as named in `typeReponse`. */
export const QuestionInputType = {
  Alphanumeric: 'alphanumerique',
  Text: 'saisir_une_chaine',
  BigText: 'grand_texte',
  Number: 'saisir_un_nombre',
  Email: 'email',
  YesNo: 'oui_non',
  TrueFalse: 'vrai_faux',
  SingleChoice: 'choix_unique',
  SingleChoiceList: 'choix_unique_liste',
  MultipleChoice: 'choix_multiple',
  Date: 'saisir_une_date',
  File: 'fichier',
  MultipleFiles: 'fichier_multiple',
  /** The customer can't answer the last two kinds. */
  NotEditable: 'non_modifiable',
  Empty: 'vide',
} as const;
export type QuestionInputType = (typeof QuestionInputType)[keyof typeof QuestionInputType];

const FILES: string[] = [QuestionInputType.File, QuestionInputType.MultipleFiles];

export const asksForFiles = ({ typeReponse }: { typeReponse: string }): boolean => FILES.includes(typeReponse);
