import { coffeeScenes } from './coffee-scenes';
import { houseScenes } from './house-scenes';
import { seaScenes } from './sea-scenes';

const scenes = { ...seaScenes, ...coffeeScenes, ...houseScenes };
type Scene = keyof typeof scenes;

/** Half as high as wide: what is worth seeing of a scene, from that height on. */
const banner = (scene: Scene, top: number) => () =>
  scenes[scene]()
    .replace('height="800"', 'height="600"')
    .replace('viewBox="0 0 1200 800"', `viewBox="0 ${top} 1200 600"`);

export const banners = {
  'harbour-wide': banner('harbour', 120),
  'roastery-wide': banner('roastery', 120),
  'lanterns-wide': banner('lanterns', 60),
  'reef-wide': banner('reef', 120),
  'ridge-wide': banner('ridge', 120),
  'rain-wide': banner('rain', 120),
  'bonfire-wide': banner('bonfire', 180),
};
