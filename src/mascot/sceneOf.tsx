/*
 * Turns a list of layers into a component that draws them as SVG elements. The component takes the
 * paint function from the scene context and hands it down through draw and drawLayer, which call
 * each other for nested layers. Array order is drawing order, so a later layer covers an earlier
 * one.
 */
import { memo } from 'react';
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { Critter } from './Critter';
import { Die } from './Die';
import type { Layer } from './layers';
import { Mascot } from './Mascot';
import { Zz } from './Motions';
import type { Paint } from './paint';
import { usePaint } from './sceneContext';
import { Spark } from './Spark';

/** A component that draws the layers. It draws again only when the palette changes. */
export const sceneOf = (layers: Layer[]) =>
  memo(function Scene() {
    return draw(layers, usePaint());
  });

const draw = (layers: Layer[], paint: Paint) => layers.map((layer, index) => drawLayer(layer, index, paint));

/**
 * Props are spread after the paint, so a prop set in both places takes the layer's value.
 */
function drawLayer(layer: Layer, key: number, paint: Paint) {
  switch (layer.kind) {
    case 'rect':
      return <Rect key={key} {...paint(layer.paint)} {...layer.props} />;
    case 'circle':
      return <Circle key={key} {...paint(layer.paint)} {...layer.props} />;
    case 'ellipse':
      return <Ellipse key={key} {...paint(layer.paint)} {...layer.props} />;
    case 'path':
      return <Path key={key} {...paint(layer.paint)} {...layer.props} />;
    case 'group':
      // Children inherit the group's paint: a child with empty tokens gets no fill of its own.
      return (
        <G key={key} {...paint(layer.paint)} transform={layer.transform}>
          {draw(layer.layers, paint)}
        </G>
      );
    case 'zz':
      return (
        <Zz key={key} paint={paint(layer.paint)}>
          {draw(layer.layers, paint)}
        </Zz>
      );
    case 'mascot':
      return <Mascot key={key} {...layer.props} />;
    case 'die':
      return <Die key={key} {...layer.props} />;
    case 'critter':
      return <Critter key={key} {...layer.props} />;
    case 'spark':
      return <Spark key={key} {...layer.props} />;
  }
}
