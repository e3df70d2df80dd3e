import { Component } from '#engine/Component';
import { singletons } from './singletons';

let begun = false;

/** Part of the login scene. When the scene is opened for the first time, starts everything that all later scenes need. */
export class init extends Component {
  override onLoad(): void {
    if (!begun) for (const begin of singletons) begin();
    begun = true;
  }
}
