import { type Coords, GridLayer } from 'leaflet';

const TILE = 256;
/** Cells of this zoom level and nearer ones have their own streets and parks. */
const COARSEST = 12;

/** Always the same number from 0 to 1 for the same place. */
function chance(...place: number[]) {
  const seed = place.reduce((sum, part, index) => sum + part * (12.9898 + index * 65.233), 0);
  const noise = Math.sin(seed) * 43758.5453;
  return noise - Math.floor(noise);
}

type Paint = CanvasRenderingContext2D;

function paintParks(paint: Paint, { x, y, z }: Coords) {
  const level = Math.max(COARSEST + 1, Math.min(z, COARSEST + 3));
  const cell = TILE * 2 ** (z - level);
  const [left, top] = [(x * TILE) / cell, (y * TILE) / cell];
  const reach = TILE / cell + 1;
  for (let column = Math.floor(left) - 1; column < left + reach; column++) {
    for (let row = Math.floor(top) - 1; row < top + reach; row++) {
      if (chance(column, row, 1) > 0.16) continue;
      paint.fillStyle = chance(column, row, 2) > 0.3 ? '#d3e8cd' : '#b9dbe8';
      paint.beginPath();
      const [across, down] = [0.3 + chance(column, row, 3) * 0.4, 0.25 + chance(column, row, 4) * 0.3];
      paint.ellipse(
        (column + 0.5 - left) * cell,
        (row + 0.5 - top) * cell,
        across * cell,
        down * cell,
        chance(column, row, 5) * 3,
        0,
        7,
      );
      paint.fill();
    }
  }
}

/** Streets of a level run between those of the level before it, narrower ones the closer one looks. */
function paintStreets(paint: Paint, { x, y, z }: Coords) {
  paint.strokeStyle = '#fff';
  for (let level = z + 2; level >= Math.min(COARSEST, z); level--) {
    const cell = TILE * 2 ** (z - level);
    paint.lineWidth = Math.min(2 + (z + 2 - level) * 2, 10);
    for (const [axis, tile] of [x, y].entries()) {
      const start = (tile * TILE) / cell;
      for (let line = Math.floor(start) - 1; line <= start + TILE / cell + 1; line++) {
        if (line % 2 === 0 && level > COARSEST) continue;
        const at = (line + (chance(line, level, axis) - 0.5) * 0.5 - start) * cell;
        paint.beginPath();
        paint.moveTo(axis === 0 ? at : 0, axis === 0 ? 0 : at);
        paint.lineTo(axis === 0 ? at : TILE, axis === 0 ? TILE : at);
        paint.stroke();
      }
    }
  }
}

/** A made-up town in place of map pictures, which would have to come from a service. */
export const Streets = GridLayer.extend({
  createTile(place: Coords) {
    const tile = document.createElement('canvas');
    const sharpness = window.devicePixelRatio;
    tile.width = TILE * sharpness;
    tile.height = TILE * sharpness;
    const paint = tile.getContext('2d');
    if (!paint) return tile;
    paint.scale(sharpness, sharpness);
    paint.fillStyle = '#f0efeb';
    paint.fillRect(0, 0, TILE, TILE);
    paintParks(paint, place);
    paintStreets(paint, place);
    return tile;
  },
}) as new () => GridLayer;
