import { MIN_NICKNAME_LENGTH } from './nicknameRules';

/** The order matters: default nicknames depend on it. */
export const NICKNAME_WORDS: readonly string[] =
  'falcon hawk kestrel osprey heron egret ibis crane swift sparrow robin wren finch tern puffin condor toucan macaw quetzal petrel plover curlew avocet lark oriole tanager weaver sunbird hoopoe bulbul fox lynx otter marten sable ermine badger ibex oryx gazelle impala eland kudu jaguar puma caracal serval ocelot tapir bison elk stoat wombat quokka numbat koala panda tiger lion wolf zebra orca manta marlin tarpon dolphin narwhal nautilus abalone seahorse cedar maple willow aspen birch alder hazel juniper olive laurel myrtle acacia baobab teak bamboo palm poplar sequoia magnolia jasmine lotus orchid lily iris fern ivy clover thistle heather cypress spruce larch rowan sorrel tamarind banyan peony dahlia zinnia azalea amber onyx opal jade topaz quartz granite marble slate flint basalt obsidian garnet zircon agate jasper beryl cobalt copper silver pearl coral chrome azure indigo teal amethyst river canyon mesa ridge summit dune oasis savanna tundra taiga fjord cove harbor lagoon atoll glacier valley prairie meadow grove brook creek cascade geyser crater caldera monsoon zephyr breeze gale storm thunder ember cinder frost aurora comet nova nebula meteor pulsar quasar orbit zenith solstice equinox horizon eclipse cosmos polaris vega lyra orion atlas luna astra stellar celeste anchor sundial compass lantern signal mariner pilot ranger scout nomad voyager pioneer apex vertex vector pivot echo tempo cadence rhythm prism helix cipher quill kiln loom arrow arch keystone citadel bastion'.split(
    ' ',
  );

/** Spreads consecutive numbers over the whole table. */
const SPREAD = 0x9e3779b1;

/** The nickname that a player with this number gets before he chooses one. */
export function buildNickname(number: number): string {
  const suffix = `_${number}`;
  const start = (Math.imul(number, SPREAD) >>> 0) % NICKNAME_WORDS.length;
  const words = [...NICKNAME_WORDS.slice(start), ...NICKNAME_WORDS.slice(0, start)];
  const word = words.find(({ length }) => length + suffix.length >= MIN_NICKNAME_LENGTH);
  return `${word}${suffix}`;
}
