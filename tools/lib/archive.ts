const END_OF_DIRECTORY = Buffer.from([0x50, 0x4b, 5, 6]);
const ENTRY_LENGTH = 46;

/** Names of the files and folders in a zip archive, from the directory at its end. */
function namesIn(archive: Buffer): string[] {
  const end = archive.lastIndexOf(END_OF_DIRECTORY);
  if (end < 0) throw new Error('This is no zip archive');
  const names: string[] = [];
  let at = archive.readUInt32LE(end + 16);
  for (let left = archive.readUInt16LE(end + 10); left > 0; left -= 1) {
    const nameEnd = at + ENTRY_LENGTH + archive.readUInt16LE(at + 28);
    names.push(archive.toString('utf8', at + ENTRY_LENGTH, nameEnd));
    at = nameEnd + archive.readUInt16LE(at + 30) + archive.readUInt16LE(at + 32);
  }
  return names;
}

/** Phones extract one folder of a script bundle: files beside it would be lost. */
export function isOneFolder(archive: Buffer): boolean {
  const names = namesIn(archive);
  const folder = `${names[0]?.split('/')[0]}/`;
  return names.every((name) => name.startsWith(folder));
}
