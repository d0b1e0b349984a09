/*
 * Computes the distance between two points along the surface of a sphere, with the haversine
 * formula. `ler` first brings the accepted notations to radians.
 */
import type {Codigo} from '@/api/types';

type Grau = Codigo | null | undefined;

/** In decimal degrees. */
export type Ponto =
  | readonly [longitude: Grau, latitude: Grau]
  | {latitude?: Grau; lat?: Grau; longitude?: Grau; lng?: Grau; lon?: Grau};

/**
 * In metres. The formula needs twice the radius, so the diameter saves that factor.
 */
const DIAMETRO_DA_TERRA = 12_756_274;

/**
 * `Number(null)` would be 0, a valid degree, so a missing value is turned into NaN by hand.
 */
const numero = (grau: Grau) => (grau === null || grau === undefined ? NaN : Number(grau));
const radianos = (grau: Grau) => (numero(grau) * Math.PI) / 180;
const haversine = (angulo: number) => Math.sin(angulo / 2) ** 2;
const isPar = (ponto: Ponto): ponto is readonly [Grau, Grau] => Array.isArray(ponto);

/**
 * A pair has the longitude first. Swapping the two would give a wrong distance without an error.
 */
function ler(ponto: Ponto) {
  const [longitude, latitude] = isPar(ponto)
    ? ponto
    : [ponto.longitude ?? ponto.lng ?? ponto.lon, ponto.latitude ?? ponto.lat];
  return {latitude: radianos(latitude), longitude: radianos(longitude)};
}

/** NaN if a coordinate is missing. */
export function distanciaEmMetros(de: Ponto, ate: Ponto): number {
  const [a, b] = [ler(de), ler(ate)];
  return (
    DIAMETRO_DA_TERRA *
    Math.asin(
      Math.sqrt(
        haversine(b.latitude - a.latitude) +
          Math.cos(a.latitude) * Math.cos(b.latitude) * haversine(b.longitude - a.longitude),
      ),
    )
  );
}
