/** A part of an entity. */
export abstract class EntityComponent {
  onUpdate() {}
  onUninit() {}
}
