export interface Country {
  /** ISO 3166-1 alpha-2, in capitals. */
  country_code: string;
  /** English in both languages. */
  country_name: string;
  /** Without the "+". */
  dialling_code: number;
  /** The position in the country list. */
  index: number;
}
