/** A one-page PDF with a heading and a few lines, for the legal documents of a build. */
export function pdfDocument(heading: string): Buffer {
  const text = (size: number, y: number, line: string) =>
    `BT /F1 ${size} Tf 60 ${y} Td (${line.replace(/[()\\]/g, '\\$&')}) Tj ET`;
  const content = [
    text(24, 760, heading),
    text(12, 725, 'This document belongs to the sandbox. It says what a real one would say here,'),
    text(12, 708, 'in more words and with a date.'),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF`;
  return Buffer.from(file, 'latin1');
}
