/**
 * Cities by state, each as latitude and longitude. A position belongs to the state of the nearest
 * city, so a developer abroad is in India as well.
 */
const cities: Record<string, number[]> = {
  'Andhra Pradesh': [16.51, 80.65, 17.69, 83.22, 14.44, 79.99, 15.83, 78.04],
  'Arunachal Pradesh': [27.1, 93.62],
  Assam: [26.14, 91.74, 27.47, 94.91, 24.83, 92.78],
  Bihar: [25.59, 85.14, 25.24, 86.97, 26.12, 85.39],
  Chhattisgarh: [21.25, 81.63, 19.08, 82.02, 22.09, 82.15],
  Delhi: [28.61, 77.21],
  Goa: [15.49, 73.83],
  Gujarat: [23.02, 72.57, 21.17, 72.83, 22.3, 70.8, 23.24, 69.67],
  Haryana: [29.69, 76.99, 29.15, 75.72, 28.41, 77.31],
  'Himachal Pradesh': [31.1, 77.17, 32.22, 76.32],
  'Jammu and Kashmir': [34.08, 74.8, 32.73, 74.86],
  Jharkhand: [23.34, 85.31, 22.8, 86.2],
  Karnataka: [12.97, 77.59, 15.36, 75.12, 12.91, 74.86, 17.33, 76.83],
  Kerala: [8.52, 76.94, 9.93, 76.27, 11.26, 75.78],
  Ladakh: [34.15, 77.58],
  'Madhya Pradesh': [23.26, 77.41, 22.72, 75.86, 23.18, 79.99, 26.22, 78.18],
  Maharashtra: [19.08, 72.88, 18.52, 73.86, 21.15, 79.09, 19.88, 75.34, 16.7, 74.24],
  Manipur: [24.82, 93.94],
  Meghalaya: [25.58, 91.89, 25.51, 90.22],
  Mizoram: [23.73, 92.72],
  Nagaland: [25.67, 94.11, 25.91, 93.73],
  Odisha: [20.3, 85.82, 22.26, 84.85, 19.31, 84.79, 21.47, 83.97],
  Puducherry: [11.94, 79.81],
  Punjab: [31.63, 74.87, 30.9, 75.85, 30.21, 74.95],
  Rajasthan: [26.91, 75.79, 26.24, 73.02, 24.59, 73.71, 28.02, 73.31],
  Sikkim: [27.33, 88.61],
  'Tamil Nadu': [13.08, 80.27, 11.02, 76.96, 9.93, 78.12, 10.79, 78.7],
  Telangana: [17.39, 78.49, 17.97, 79.59, 18.67, 78.09],
  Tripura: [23.83, 91.29],
  'Uttar Pradesh': [26.85, 80.95, 25.32, 82.97, 27.18, 78.01, 28.98, 77.71],
  Uttarakhand: [30.32, 78.03, 29.38, 79.46],
  'West Bengal': [22.57, 88.36, 26.73, 88.4, 23.52, 87.31],
};

/**
 * Keeps the order of the table above, as object keys that are not whole numbers stay in the order
 * of insertion.
 */
export const states: readonly string[] = Object.keys(cities);

/** Where the law bars playing for money. */
export const statesBannedAtFirst: readonly string[] = [
  'Andhra Pradesh',
  'Assam',
  'Meghalaya',
  'Nagaland',
  'Odisha',
  'Sikkim',
  'Telangana',
];

/**
 * Goes through every city and keeps the nearest so far. There is no upper limit to the distance,
 * so any finite position gets a state.
 */
export function stateAt(latitude: number, longitude: number): string {
  // Starting at infinity lets the first city win. The empty state is returned only when no
  // distance compares as smaller, as with NaN for a coordinate.
  let nearest = { state: '', distance: Number.POSITIVE_INFINITY };
  for (const [state, places] of Object.entries(cities)) {
    for (let i = 0; i < places.length; i += 2) {
      const [north = 0, east = 0] = places.slice(i, i + 2);
      // Degrees of longitude get narrower away from the equator, so they are scaled to the length
      // of a degree of latitude: at 28.6 north, one degree east counts as about 0.88.
      const eastward = (longitude - east) * Math.cos((latitude * Math.PI) / 180);
      // Measured in degrees on a flat map, which is enough for comparing. For 28.6, 77.2 the city
      // of Delhi is about 0.01 away and the nearest one of Haryana about 0.21, so Delhi wins.
      const distance = Math.hypot(latitude - north, eastward);
      // At equal distances the city listed first stays.
      if (distance < nearest.distance) nearest = { state, distance };
    }
  }
  return nearest.state;
}
