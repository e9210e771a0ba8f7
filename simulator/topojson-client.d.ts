declare module 'topojson-client' {
  export interface Shape {
    id?: string;
    geometry: { type: 'Polygon'; coordinates: number[][][] } | { type: 'MultiPolygon'; coordinates: number[][][][] };
  }
  export function feature(topology: object, collection: object): { features: Shape[] };
}
