/** Where the phone was at the tap; empty texts without a position. */
export interface Coordenadas {
  lat: number | '';
  lon: number | '';
}
